import Mail from 'lucide-react-native/icons/mail';
import MessageSquare from 'lucide-react-native/icons/message-square';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { useDesign } from '#/views/components/theme/useDesign';
import { SecurityPicto } from '../steps/pictograms';
import { StepButton, StepText } from '../steps/stepParts';
import { useStepBack } from '../steps/useStepBack';
import { Validation, type ValidationMode } from './Validation';
import { type SecuringProps, ValidationFrame } from './ValidationFrame';

const TEXTS = 'global-user:login.secureAccount';

/** The choice between a code by SMS and a link by e-mail. Without a mobile number there is none to make. */
export function Securing(props: SecuringProps) {
  const t = useTranslation();
  const [mode, setMode] = useState<ValidationMode>();
  const { account, frame, onGoBack } = props;
  const chooseAgain = () => setMode(undefined);
  // Whoever is signed in already would be signed out by it.
  const leaveNewAccount = account.password ? onGoBack : undefined;
  useStepBack(mode ? chooseAgain : leaveNewAccount);

  if (!account.mobileNumber) return <Validation {...props} validationMode="email" />;
  if (mode) return <Validation {...props} validationMode={mode} onGoBack={chooseAgain} />;
  return (
    <ValidationFrame
      {...frame}
      label={t(`${TEXTS}.title`)}
      currentStep={2}
      displaySupportEmail={false}
      onGoBack={onGoBack}
    >
      <SecuringCommon account={account} onChoose={setMode} />
    </ValidationFrame>
  );
}

const EmailIcon = lineIcon(Mail);
const SmsIcon = lineIcon(MessageSquare);

function SecuringCommon({
  account,
  onChoose,
}: Pick<SecuringProps, 'account'> & { onChoose: (mode: ValidationMode) => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const isSmallMode = useAppSelector(isSmallScreen);
  const means = [
    { mode: 'email', text: 'byEmail', target: account.email, Icon: EmailIcon },
    { mode: 'sms', text: 'bySMS', target: account.mobileNumber, Icon: SmsIcon },
  ] as const;

  return (
    <>
      <SecurityPicto fill={mainColor} style={isSmallMode ? styles.smallPicto : styles.picto} />
      <View>
        <StepText isBold>{t(`${TEXTS}.info`)}</StepText>
        <StepText>{t(`${TEXTS}.chooseMethod`)}</StepText>
      </View>
      {means
        .filter(({ target }) => target)
        .map(({ mode, text, target, Icon }) => (
          <View key={mode} style={styles.means}>
            <StepText>{t(`${TEXTS}.${text}`)}</StepText>
            <StepText isBold>{target}</StepText>
            <StepButton
              text={t(`${TEXTS}.${text}Button`)}
              Icon={Icon}
              iconStyle={styles.icon}
              btnStyle={styles.button}
              onPress={() => onChoose(mode)}
            />
          </View>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  picto: { width: 105, height: 128 },
  smallPicto: { width: 80, height: 90 },
  means: { width: '100%' },
  button: { marginTop: 8 },
  icon: { width: 29, height: 22 },
});
