import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { BouncyCheckbox } from '#/views/components/form/BouncyCheckbox';
import { Text } from '#/views/components/text/Text';
import { dangerousRed400, darkGrey100, darkGrey500, divider, groove } from '#/views/components/theme/palette';
import { FooterBackButton, FooterButton, SessionScreenContainer } from '../SessionScreenContainer';
import { SignatureIcon } from '../sessionIcons';
import { SignaturePad } from './SignaturePad';

type Props = {
  design: Design;
  /** What the signer confirms. */
  checkBoxText: string;
  isSending?: boolean;
  onSignatureValidated: (signatureBase64: string) => void;
  onBackPress?: () => void;
};

/** Nothing is kept of the drawing and the consent until they are confirmed. */
export function SessionSignatureContainer({
  design,
  checkBoxText,
  isSending = false,
  onSignatureValidated,
  onBackPress,
}: Props) {
  const t = useTranslation();
  const isLow = useAppSelector(isLowScreen);
  const [signature, setSignature] = useState<string>();
  const [hasConsented, setHasConsented] = useState(false);

  const footer = (
    <>
      {onBackPress && <FooterBackButton disabled={isSending} onPress={onBackPress} />}
      <FooterButton
        text={t('global-user:confirm')}
        disabled={!hasConsented || !signature}
        isLoading={isSending}
        onPress={() => signature && onSignatureValidated(signature)}
      />
    </>
  );

  return (
    <SessionScreenContainer footer={footer}>
      <Inert when={isSending} style={[isLow ? styles.sideBySide : styles.content, isSending && styles.locked]}>
        <View style={isLow && styles.side}>
          <SessionSignatureCheckBox
            design={design}
            text={checkBoxText}
            isChecked={hasConsented}
            onPress={setHasConsented}
          />
        </View>
        <View style={styles.signing}>
          <View style={styles.area}>
            <View style={styles.notice}>
              <SignatureIcon fill={darkGrey500} style={styles.icon} />
              <Text style={styles.text}>{t('global-user:session.canvasNotice')}</Text>
            </View>
            <SignaturePad signatureBase64={signature} onChange={setSignature} />
          </View>
          <LinkButton
            text={t('global-user:clear')}
            disabled={!signature}
            textColor={signature ? dangerousRed400 : darkGrey100}
            textStyle={styles.clearText}
            style={styles.clear}
            onPress={() => setSignature(undefined)}
          />
        </View>
      </Inert>
    </SessionScreenContainer>
  );
}

type CheckBoxProps = { design: Design; text: string; isChecked: boolean; onPress: (isChecked: boolean) => void };

function SessionSignatureCheckBox({ design, ...box }: CheckBoxProps) {
  return (
    <BouncyCheckbox
      {...box}
      size={20}
      fillColor={design.mainColor}
      unfillColor={design.mainColorText}
      textStyle={styles.text}
      style={[styles.consent, { borderColor: box.isChecked ? design.mainColor : groove }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, paddingBottom: 12 },
  sideBySide: { flexDirection: 'row', gap: 12, padding: 8 },
  locked: { opacity: 0.5, pointerEvents: 'none' },
  side: { width: '38%' },
  consent: { padding: 12, borderWidth: 1, borderRadius: 6 },
  signing: { flex: 1, gap: 8 },
  area: { flex: 1, borderWidth: 1, borderRadius: 6, borderColor: groove },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderBottomWidth: 1,
    borderColor: divider,
  },
  icon: { width: 24, height: 24 },
  text: { flexShrink: 1, fontSize: 14, color: darkGrey500 },
  clear: { alignSelf: 'center' },
  clearText: { fontSize: 14 },
});
