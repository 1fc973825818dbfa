import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import { AnonymousLoginButton } from './AnonymousLoginButton';
import { ChoiceButton, type ChoiceLook } from './ChoiceButton';
import { GoogleLoginButton } from './GoogleLoginButton';

type Props = ChoiceLook & { loginType: string; goToNextPage: () => void; onPress: (loginType: string) => void };

export function AlternateLoginButton({ loginType, onPress, ...props }: Props) {
  const choose = () => onPress(loginType);
  switch (loginType) {
    case LOGIN_TYPES.ANONYMOUS:
      return <AnonymousLoginButton {...props} />;
    case LOGIN_TYPES.GOOGLE:
      return <GoogleLoginButton {...props} onPress={choose} />;
    default:
      return <ChoiceButton {...props} onPress={choose} />;
  }
}
