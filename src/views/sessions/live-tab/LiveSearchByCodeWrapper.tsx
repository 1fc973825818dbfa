/*
 * Finds a session by a typed code and opens its lesson. The wrapper owns the text, the error and
 * the loading flag, and passes them to one of two layouts, which share the same input field. Both
 * the button and the keyboard's go key lead to the same submit function. A search that finds
 * nothing marks the field, while one that fails explains itself in a toast.
 */
import { useState } from 'react';
import { Keyboard, Platform, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { finalize } from 'rxjs';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { headerHeight } from '#/models/app-context/screenClasses';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { PORTALS } from '#/models/portals/portals';
import { goToLesson } from '#/navigation/actions/lesson';
import { findSessionByCode } from '#/services/lesson-sessions/findSessionByCode';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { isRequestError } from '#/services/request/send';
import { defaultErrorToast, TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { TextInput } from '#/views/components/form/TextInput';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import {
  alertColor,
  bodyText,
  darkGrey300,
  darkGrey500,
  lightGrey150,
  lightGrey200,
  white,
} from '#/views/components/theme/palette';
import { QrCodeIcon, SubmitIcon } from '../sessionIcons';

/**
 * Counted without the spaces around the code: " a " is too short, "ab" is enough.
 */
const SHORTEST_CODE = 2;

/** Joins a session by its code: a card in the desktop's sidebar, a bar elsewhere. */
export function LiveSearchByCodeWrapper({ design }: { design: Design }) {
  const dispatch = useAppDispatch();
  const isWide = useAppSelector(isDesktop);
  // Kept under a name by useKeptState, unlike the error and the loading flag, which are plain
  // state.
  const [textCode, setTextCode] = useKeptState('code of a session', '');
  const [error, setError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const disabled = textCode.trim().length < SHORTEST_CODE;

  // Typing takes the error mark away, since it spoke of the code before the change.
  const onTextCodeChange = (text: string) => {
    setTextCode(text);
    setError(false);
  };
  const onPressSubmit = () => {
    // The keyboard's go key calls this directly, past the disabled button, so the same conditions
    // are tested here. It also keeps a second search from starting during the first.
    if (disabled || isLoading) return;
    setIsLoading(true);
    // The loading flag is cleared in finalize, which runs after success and failure alike, so the
    // button cannot stay locked after an error.
    dispatch(findSessionByCode(textCode))
      .pipe(finalize(() => setIsLoading(false)))
      .subscribe({
        // An empty result is no failure of the request: it turns the field red without a toast. A
        // found session goes along with its lesson, so that the lesson opens in that session.
        next: (found) =>
          found ? dispatch(goToLesson(found.lesson, { liveSessionId: found.session._id })) : setError(true),
        error: explainFailure,
      });
  };

  // Crossing the desktop's width swaps one component for the other and mounts the field anew. The
  // typed code survives, as it lives up here.
  const Form = isWide ? LiveSearchByCodeCard : LiveSearchByCodeBar;
  const submit = { disabled, isLoading, onPress: onPressSubmit, disabledStyle: styles.disabled };
  return <Form {...{ design, error, textCode, onTextCodeChange, onPressSubmit, submit }} />;
}

/**
 * A 404 is told as a wrong code and a 403 as missing access, both as warnings. The latter sets its
 * own duration. All else, errors without a status included, gets the default toast.
 */
function explainFailure(error: unknown) {
  const status = isRequestError(error) ? error.status : undefined;
  const type = TOAST_TYPE.WARNING;
  if (status === 404) toast({ type, text: translate('global-user:live.wrongCode') });
  else if (status === 403) toast({ type, text: translate('global-user:live.userHasNoAccess'), duration: 10_000 });
  else defaultErrorToast();
}

type FormProps = {
  design: Design;
  error: boolean;
  textCode: string;
  onTextCodeChange: (text: string) => void;
  onPressSubmit: () => void;
  submit: RoundedButtonProps;
};

/**
 * The narrow layout: everything in one row, with round icon buttons that carry spoken labels
 * because they have no text.
 */
function LiveSearchByCodeBar(props: FormProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The constant assertion keeps `look` as the literal "primary". As a plain string it would not
  // fit a prop that takes a fixed set of looks.
  const round = { look: 'primary', btnStyle: styles.round, iconStyle: styles.icon } as const;
  // The keyboard goes first, so that it does not stay up over the scanner.
  const scan = () => {
    Keyboard.dismiss();
    dispatch(showPortal(PORTALS.SCAN_MODAL, { onClose: () => dispatch(hidePortal(PORTALS.SCAN_MODAL)) }));
  };

  // Scanning is offered in the apps and not on the web, and its divider goes with it.
  return (
    <View style={styles.bar}>
      {Platform.OS !== 'web' && (
        <>
          <RoundedButton
            {...round}
            accessibilityLabel={t('global-user:live.scanCode')}
            Icon={QrCodeIcon}
            onPress={scan}
          />
          <View style={styles.divider} />
        </>
      )}
      <CodeField {...props} style={styles.barField} />
      <RoundedButton {...round} {...props.submit} accessibilityLabel={t('global-user:live.join')} Icon={SubmitIcon} />
    </View>
  );
}

/**
 * The wide layout: a heading, the field and a button with text, stacked in a card.
 */
function LiveSearchByCodeCard(props: FormProps) {
  const t = useTranslation();
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={[styles.title, { borderColor: props.design.mainColor }]}>
        {t('global-user:live.joinTitle')}
      </Text>
      <CodeField {...props} style={styles.cardField} />
      <RoundedButton {...props.submit} look="primary" size="medium" text={t('global-user:live.join')} />
    </View>
  );
}

/**
 * The one input behind both layouts. Correction and capitals are off because a code has to arrive
 * as it was typed. An error shows as colour and as `aria-invalid`, so it does not rest on colour
 * alone, and the colour comes last in the styles so that nothing overrides it.
 */
function CodeField({
  textCode,
  error,
  onTextCodeChange,
  onPressSubmit,
  style,
}: FormProps & { style: StyleProp<TextStyle> }) {
  const label = useTranslation()('global-user:live.enterCode');
  return (
    <TextInput
      aria-label={label}
      aria-invalid={error}
      placeholder={label}
      placeholderTextColor={darkGrey300}
      value={textCode}
      autoComplete="off"
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
      returnKeyType="go"
      onChangeText={onTextCodeChange}
      onSubmitEditing={onPressSubmit}
      style={[styles.field, style, { color: error ? alertColor : bodyText }]}
    />
  );
}

/**
 * The bar's field may shrink below its natural width through `minWidth: 0`. Without it a browser's
 * input could push the button out of a narrow row.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, backgroundColor: white },
  divider: { width: 1, height: 28, backgroundColor: lightGrey200 },
  round: { width: 36, paddingHorizontal: 0 },
  icon: { width: 20, height: 20 },
  disabled: { opacity: 0.2 },
  field: { paddingHorizontal: 14, paddingVertical: 0, borderRadius: 20, fontSize: 14, backgroundColor: lightGrey150 },
  barField: { flex: 1, minWidth: 0, height: 36 },
  cardField: { height: 40 },
  card: {
    minHeight: headerHeight,
    gap: 14,
    padding: 16,
    borderRadius: 5,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  title: { paddingLeft: 10, borderLeftWidth: 6, fontSize: 16, fontWeight: 'bold', color: darkGrey500 },
});
