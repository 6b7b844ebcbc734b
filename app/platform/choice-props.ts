interface ChoiceProps {
  role?: string;
  'aria-selected'?: boolean;
}

/** Android tells and reaches what can be chosen by itself. */
export const choiceProps = (_props: ChoiceProps): object | undefined => undefined;
