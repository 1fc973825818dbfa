import { ChoiceButton, type GoogleButtonProps } from './ChoiceButton';

/** On a phone the button only leads to the external step, whose form signs in. */
export function GoogleLoginButton(props: GoogleButtonProps) {
  return <ChoiceButton {...props} />;
}
