import { useCallback, useRef, useState } from 'react';
import type { AuthInput } from './auth-input';

export type PendingAction = 'send-code' | 'submit' | 'apple';

export interface FormValues extends AuthInput {
  otpSent: boolean;
  resetCodeSent: boolean;
  /** The address that the server did not know when a code was asked for. */
  notFoundAddress: string | null;
  codeSentAddress: string | null;
  /** Each run has an object of its own, which a reset of the form lets go. */
  running: { action: PendingAction } | null;
}

/** The form as an action started from it. Once the form was reset, nothing changes it any more. */
export interface StartedForm extends AuthInput {
  isCurrent: () => boolean;
  change: (part: Partial<FormValues>) => void;
}

export type FormState = ReturnType<typeof useFormValues>;

const EMPTY: FormValues = {
  email: '',
  password: '',
  otp: '',
  otpSent: false,
  resetCodeSent: false,
  notFoundAddress: null,
  codeSentAddress: null,
  running: null,
};

export function useFormValues() {
  const [values, setValues] = useState(EMPTY);
  // Answers come later than the draw that asked for them, and two taps can come before the next draw.
  const latest = useRef(values);

  const change = useCallback((part: Partial<FormValues>) => {
    latest.current = { ...latest.current, ...part };
    setValues(latest.current);
  }, []);

  /** One action at a time: another one meanwhile does nothing. */
  const run = async (action: PendingAction, work: (form: StartedForm) => Promise<void>) => {
    const { email, password, otp, running: other } = latest.current;
    if (other) return;
    const running = { action };
    const isCurrent = () => latest.current.running === running;
    const changeCurrent = (part: Partial<FormValues>) => {
      if (isCurrent()) change(part);
    };
    change({ running });
    try {
      await work({ email, password, otp, isCurrent, change: changeCurrent });
    } finally {
      changeCurrent({ running: null });
    }
  };

  return {
    values,
    read: () => latest.current,
    change,
    run,
    empty: useCallback(() => change(EMPTY), [change]),
  };
}
