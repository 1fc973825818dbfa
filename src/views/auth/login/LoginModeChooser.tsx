/*
 * Offers one button for each way to log in: the company login, any alternates, and the outsider
 * login where it is allowed. A press only reports the choice through the callbacks; the parent
 * keeps it and replaces this screen.
 */
import type { ImageSourcePropType } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LOGIN_MODES } from '#/models/auth/loginTypes';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import type { LoginButtonStyles } from '#/models/launch/loginOverrides';
import { useDesign } from '#/views/components/theme/useDesign';
import { CommonLoginViewsWrapper } from '../frames/CommonLoginViewsWrapper';
import { StepButton, StepColumn } from '../steps/stepParts';

type Props = {
  /**
   * Each `loginKey` in `alternateLogins` must be unique, since it serves as the React key as well
   * as the source of the label.
   */
  config: LoginConfig;
  logo?: ImageSourcePropType;
  backgroundImage?: ImageSourcePropType;
  onSelectLoginType: (loginType: string) => void;
  onSelectLoginMode: (loginMode: string) => void;
};

/**
 * `pictures` is what remains of the props, the logo and the background, and goes to the wrapper
 * unchanged.
 */
export function LoginModeChooser({ config, onSelectLoginType, onSelectLoginMode, ...pictures }: Props) {
  const { mainColor } = useDesign();
  return (
    <CommonLoginViewsWrapper {...pictures} mainColor={mainColor} showAppVersion displayCguLink={config.cguOnLoginPage}>
      <StepColumn>
        <ModeButton
          loginKey="insider"
          look={config.insiderStyle}
          onPress={() => onSelectLoginMode(LOGIN_MODES.MULTI)}
        />
        {config.alternateLogins?.map(({ loginKey, loginType, loginBtnStyles }) => (
          <ModeButton
            key={loginKey}
            loginKey={loginKey}
            look={loginBtnStyles}
            onPress={() => {
              // The type goes along with the mode, because `MULTI` alone would open the type that
              // the parent holds at that moment. The "insider" button relies on exactly that and
              // sets no type.
              onSelectLoginType(loginType);
              onSelectLoginMode(LOGIN_MODES.MULTI);
            }}
          />
        ))}
        {config.allowOutsiderLogin && (
          <ModeButton
            loginKey="outsider"
            look={config.outsiderStyle}
            onPress={() => onSelectLoginMode(LOGIN_MODES.DEFAULT)}
          />
        )}
      </StepColumn>
    </CommonLoginViewsWrapper>
  );
}

/**
 * The label is looked up by key: "insider" reads `global-user:login.insiderButtonText`. A key
 * without a translation is shown as it is, so an edition can add an alternate login before its
 * text exists. Missing styles leave the colours undefined, and the text gets two lines.
 */
function ModeButton({ loginKey, look, onPress }: { loginKey: string; look?: LoginButtonStyles; onPress: () => void }) {
  const t = useTranslation();
  return (
    <StepButton
      text={t(`global-user:login.${loginKey}ButtonText`, { defaultValue: loginKey })}
      textNbOfLines={look?.numberOfLines ?? 2}
      bgColor={look?.btnStyle?.backgroundColor?.toString()}
      textColor={look?.btnTextStyle?.color?.toString()}
      btnStyle={look?.btnStyle}
      textStyle={look?.btnTextStyle}
      onPress={onPress}
    />
  );
}
