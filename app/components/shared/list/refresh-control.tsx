/** Pull to refresh. A browser has none of its own. */
export { RefreshControl } from 'react-native';
