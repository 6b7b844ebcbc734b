import { type Dispatch, type SetStateAction, useState } from 'react';
import { useAuthState } from './auth-state';

/** State that begins anew once its signed-in user has gone. A guest who signs in keeps it. */
export function useUserState<Value>(initial: Value): [Value, Dispatch<SetStateAction<Value>>] {
  const userId = useAuthState().user?.id;
  const [owner, setOwner] = useState(userId);
  const [value, setValue] = useState(initial);
  if (owner !== userId) {
    setOwner(userId);
    if (owner !== undefined) setValue(initial);
  }
  return [value, setValue];
}
