import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isUserLogged } from '#/models/user/selectors';
import { acceptCgus } from '#/services/terms/actions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { Text } from '#/views/components/text/Text';
import {
  altDangerousRed,
  darkBlue200,
  darkBlue500,
  kelvoraBlue500,
  kelvoraPink500,
  white,
} from '#/views/components/theme/palette';
import { CguAcceptRow } from './CguAcceptRow';
import { CguContentText } from './CguContentText';
import { CguPicto } from './CguPicto';
import { LanguageRow, type TermsLanguage } from './LanguageRow';
import { useTerms } from './useTerms';

export type TermsBodyProps = {
  locale: TermsLanguage;
  /** Nothing to tick, and nothing to refuse. */
  readonly?: boolean;
  /** Nothing to accept. */
  cguAreAccepted?: boolean;
  hideLanguageSwitch?: boolean;
  isSmallMode?: boolean;
  mainColor?: string;
  mainColorText?: string;
  /** Without a signed-in user nothing has been sent: the caller passes the version on with its own request. */
  onCugAccepted?: (version: number | undefined) => void;
  onCguRefused?: () => void;
  onToggleLangChooserModal?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  customCguContentTxtWrapperStyle?: StyleProp<ViewStyle>;
};

/** The body of the terms screen: the text, the boxes to tick and the two buttons. */
export function Cgu(props: TermsBodyProps) {
  const { locale, readonly = false, isSmallMode, mainColor = kelvoraBlue500, onCugAccepted } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLogged = useAppSelector(isUserLogged);
  const { terms, status, ticks, toggleTick, hasNeededTicks, isRead, setIsScrolledThrough } = useTerms(locale.key);
  const hasFailed = status === 'failed';
  const areTermsReadOnly = readonly || terms?.cguAreReadOnly;

  const accept = () => {
    const version = terms?.cguVersion;
    if (!isRead) toast({ type: TOAST_TYPE.WARNING, size: 'big', text: t('global-user:tos.untilTheEnd') });
    else {
      if (isLogged) dispatch(acceptCgus(version));
      onCugAccepted?.(version);
    }
  };

  return (
    <View style={[styles.root, props.wrapperStyle]}>
      {!terms?.cguContent && <CguPicto fill={mainColor} style={styles.picto} />}
      {status === 'loading' && (
        <FullScreenLoader label={t('global-user:tos.loading')} loaderColor={mainColor} wrapperStyle={styles.loader} />
      )}
      {status === 'loaded' && !readonly && !isSmallMode && (
        <Text style={styles.info}>{t('global-user:login.terms.info')}</Text>
      )}
      {status === 'loaded' && !!terms?.cguContent && (
        <View style={styles.box}>
          <LanguageRow language={locale} isFixed={props.hideLanguageSwitch} onPress={props.onToggleLangChooserModal} />
          <CguContentText
            small={isSmallMode}
            readonly={readonly}
            cguContent={terms.cguContent}
            scrollWrapperStyle={props.customCguContentTxtWrapperStyle}
            setHasScrolledToBottom={setIsScrolledThrough}
          />
          {!readonly && !isRead && (
            <View role="img" aria-label={t('global-user:tos.untilTheEnd')} style={styles.unread}>
              <TriangleAlert size={16} color={altDangerousRed} aria-hidden />
            </View>
          )}
        </View>
      )}
      {hasFailed ? (
        <Text role="alert" style={[styles.info, styles.failure]}>
          {t('global-user:login.terms.cguErrorMessage')}
        </Text>
      ) : (
        <View>
          {!!terms?.cguUrl && (
            <CguAcceptRow
              url={terms.cguUrl}
              text={`${t('global-user:login.terms.acceptTermsLabelStart')} ${t('global-user:login.terms.termsLabelLink')}`}
              // By itself the link stands in no sentence, whose case many languages would show.
              clickableText={t(`global-user:login.terms.${areTermsReadOnly ? 'title' : 'termsLabelLink'}`)}
              color={mainColor}
              isChecked={ticks.terms}
              onCheck={() => toggleTick('terms')}
              isReadOnly={areTermsReadOnly}
            />
          )}
          {!!terms?.policyUrl && (
            <CguAcceptRow
              url={terms.policyUrl}
              text={`${t('global-user:login.terms.acceptPrivacyPolicyLabelStart')} ${t('global-user:login.terms.privacyPolicyLink')}`}
              clickableText={t('global-user:login.terms.privacyPolicyLink')}
              color={mainColor}
              isChecked={ticks.policy}
              onCheck={() => toggleTick('policy')}
              isReadOnly={readonly || terms.policyAreReadOnly}
            />
          )}
        </View>
      )}
      {!props.cguAreAccepted && !hasFailed && (
        <RoundedButton
          text={t('global-user:accept')}
          bgColor={mainColor}
          textColor={props.mainColorText}
          btnStyle={styles.button}
          textStyle={styles.buttonText}
          disabled={!readonly && (status === 'loading' || !hasNeededTicks)}
          onPress={accept}
        />
      )}
      <RoundedButton
        look="secondary"
        text={t(readonly || hasFailed ? 'global-user:close' : 'global-user:refuse')}
        textColor={mainColor}
        btnStyle={styles.button}
        textStyle={styles.buttonText}
        onPress={() => props.onCguRefused?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, width: '100%', justifyContent: 'center', gap: 10, paddingBottom: 12 },
  picto: { width: 85, height: 120, alignSelf: 'center' },
  loader: { height: 180, backgroundColor: 'transparent' },
  info: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', textAlign: 'center', color: darkBlue500 },
  failure: { marginVertical: 16, color: kelvoraPink500 },
  box: { borderWidth: 1, borderColor: darkBlue200, borderRadius: 15, overflow: 'hidden', backgroundColor: white },
  unread: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    padding: 4,
    borderRadius: 12,
    backgroundColor: white,
    pointerEvents: 'none',
  },
  button: { height: 50 },
  buttonText: { fontSize: 16, fontWeight: 'bold' },
});
