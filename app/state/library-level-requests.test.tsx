import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { requestLibraryLevel, useLibraryLevelRequests } from './library-level-requests';

it('holds the last request until there is a library, and then hands on each at once', () => {
  const heard: string[] = [];
  requestLibraryLevel('N5');
  requestLibraryLevel('N3');
  const { unmount } = renderHook(() => useLibraryLevelRequests((request) => heard.push(request)));
  expect(heard).toEqual(['N3']);
  requestLibraryLevel('all');
  expect(heard).toEqual(['N3', 'all']);
  unmount();
  renderHook(() => useLibraryLevelRequests((request) => heard.push(request)));
  expect(heard).toEqual(['N3', 'all']);
});
