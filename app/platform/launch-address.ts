import { BackHandler } from 'react-native';

/** Tells of a Back that nothing in the app has a use for: it leaves the app. */
export function onLeaveByBack(listener: () => void): void {
  // Who listens first is asked last.
  BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return false;
  });
}

/** The system hands links to the router's own hook. */
export function rewriteLaunchAddress(_rewrite: (path: string) => string): void {}

/** The app's memory outlives its view, which Android may build anew. */
export function keepOpenPage(_link: string): void {}
