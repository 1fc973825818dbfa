/*
 * Picks the login component for a company login type. OAuth and SAML share one component, which
 * receives all the remaining props.
 */
import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { ExtdataLogin } from '../ext-data/ExtdataLogin';
import { SsoLoginMode, type SsoLoginModeProps } from '../sso/SsoLoginMode';
import { StepColumn } from '../steps/stepParts';

/** The company login of a type. */
export function LoginModes({ loginType, ...props }: SsoLoginModeProps & { loginType: string }) {
  const { logo, backgroundImage, mainColor, onGoBack } = props;
  switch (loginType) {
    case LOGIN_TYPES.OAUTH:
    case LOGIN_TYPES.SAML:
      return <SsoLoginMode {...props} />;
    // Gets only the pictures, the colour and the way back; `onSuccess` and `onError` are not
    // passed on.
    case LOGIN_TYPES.EXT_DATA:
      return <ExtdataLogin {...{ logo, backgroundImage, mainColor, onGoBack }} />;
    // An unknown type still offers a way out, as its message is itself the button that goes back.
    default:
      return (
        <StepColumn>
          <LinkButton text={`Login type ${loginType} not handled`} onPress={onGoBack} />
        </StepColumn>
      );
  }
}
