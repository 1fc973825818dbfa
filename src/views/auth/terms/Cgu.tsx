import { useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { finalize } from 'rxjs';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getDesign, getMainColor, getMainColorText } from '#/models/design/selectors';
import { langCodes } from '#/models/language/langCodes';
import { getLangCodesNames, type LanguageEntry } from '#/models/language/languageNames';
import { DEFAULT_LOCALE } from '#/models/language/locales';
import { getInterfaceLocale, getPreferedLocale } from '#/models/language/selectors';
import { changePreferedLocale } from '#/services/language/actions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ElementChooserModal } from '#/views/components/modals/ElementChooserModal';
import { white } from '#/views/components/theme/palette';
import { toImageSource } from '../toImageSource';
import type { TermsBodyProps } from './body/Cgu';
import type { TermsLanguage } from './body/LanguageRow';
import { CguLarge } from './CguLarge';
import { CguSmall } from './CguSmall';

export type CguProps = Pick<
  TermsBodyProps,
  | 'readonly'
  | 'cguAreAccepted'
  | 'hideLanguageSwitch'
  | 'onCugAccepted'
  | 'onCguRefused'
  | 'customCguContentTxtWrapperStyle'
> & {
  step?: number;
  nbrSteps?: number;
  hideTabs?: boolean;
  mainColor?: string;
  /** This and the following act on a large screen only. */
  backgroundImage?: ImageSourcePropType;
  appLogo?: ImageSourcePropType;
  customInnerContainerStyle?: StyleProp<ViewStyle>;
};

/** The terms of use, over the whole screen. Its caller decides what accepting and refusing lead to. */
export function Cgu({ step = 1, ...props }: CguProps) {
  const dispatch = useAppDispatch();
  const design = useAppSelector(getDesign);
  const mainColor = useAppSelector(getMainColor);
  const mainColorText = useAppSelector(getMainColorText);
  const isLarge = useAppSelector(isLargeScreen);
  const preferredLocale = useAppSelector(getPreferedLocale);
  const interfaceLocale = useAppSelector(getInterfaceLocale);
  const [language, setLanguage] = useState(() => firstKnownLanguage([preferredLocale, interfaceLocale]));
  const [isChoosing, setIsChoosing] = useState(false);

  const closeChooser = () => setIsChoosing(false);
  const choose = (entry: LanguageEntry) => {
    setLanguage(entry);
    dispatch(changePreferedLocale(entry.key)).pipe(finalize(closeChooser)).subscribe({ error: toastFailure });
  };

  const Layout = isLarge ? CguLarge : CguSmall;
  return (
    <View style={styles.layer}>
      <Layout
        {...props}
        step={step}
        hideTabs={props.hideTabs || props.readonly}
        locale={language}
        mainColor={props.mainColor ?? mainColor}
        mainColorText={mainColorText}
        backgroundImage={props.backgroundImage ?? toImageSource(design.backgroundImageUrl)}
        onToggleLangChooserModal={() => setIsChoosing(!isChoosing)}
      />
      {isChoosing && (
        <ElementChooserModal
          data={getLangCodesNames(true)}
          activeValue={language.key}
          onChoose={choose}
          onClose={closeChooser}
        />
      )}
    </View>
  );
}

function firstKnownLanguage(codes: readonly (string | undefined)[]): TermsLanguage {
  const key = codes.find((code) => code && langCodes[code]) ?? DEFAULT_LOCALE;
  return { key, ...langCodes[key] };
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, backgroundColor: white },
});
