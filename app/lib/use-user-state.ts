import { type Dispatch, type SetStateAction, useState } from 'react';
import { useAuthState } from './auth-state';

/** State that begins anew once its signed-in user has gone. A guest who signs in keeps it. */
export function useUserState<Value>(initial: Value): [Value, Dispatch<SetStateAction<Value>>] {
  const visit = useUserVisit();
  const [owner, setOwner] = useState(visit);
  const [value, setValue] = useState(initial);
  if (owner !== visit) {
    setOwner(visit);
    setValue(initial);
  }
  return [value, setValue];
}

/** The key of a whole view that holds such state: another one once a signed-in user has gone. */
export function useUserVisit(): number {
  const userId = useAuthState().user?.id;
  const [current, setCurrent] = useState({ userId, visit: 0 });
  if (current.userId === userId) return current.visit;
  const next = { userId, visit: current.visit + (current.userId === undefined ? 0 : 1) };
  setCurrent(next);
  return next.visit;
}
