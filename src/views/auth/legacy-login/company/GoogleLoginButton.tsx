import { ChoiceButton, type SelfSigningButtonProps } from './ChoiceButton';

/** On a phone the button only leads to the external step, whose form signs in. */
export function GoogleLoginButton(props: SelfSigningButtonProps) {
  return <ChoiceButton {...props} />;
}
