/*
 * Picks the button for a login type and decides what a press does. Anonymous login creates the
 * account directly, without calling onPress; Google and the plain button report their type through
 * it.
 */
import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import { AnonymousLoginButton } from './AnonymousLoginButton';
import { ChoiceButton, type ChoiceLook } from './ChoiceButton';
import { GoogleLoginButton } from './GoogleLoginButton';

/** For the choices that lead to no form. */
export type SelfSigningProps = {
  createAnonymousAccount: () => void;
  isCreating: boolean;
  goToNextPage: () => void;
};

type Props = ChoiceLook & SelfSigningProps & { loginType: string; onPress: (loginType: string) => void };

export function AlternateLoginButton(props: Props) {
  // What remains in look is the label and the styles, the part that each kind of button shares.
  const { loginType, onPress, createAnonymousAccount, isCreating, goToNextPage, ...look } = props;
  const choose = () => onPress(loginType);
  switch (loginType) {
    case LOGIN_TYPES.ANONYMOUS:
      return <AnonymousLoginButton {...look} isCreating={isCreating} onPress={createAnonymousAccount} />;
    case LOGIN_TYPES.GOOGLE:
      return <GoogleLoginButton {...look} goToNextPage={goToNextPage} onPress={choose} />;
    // Covers the e-mail login of outsiders and the company types, which all just pass their type
    // on.
    default:
      return <ChoiceButton {...look} onPress={choose} />;
  }
}
