import { useTranslation } from '#/i18n/useTranslation';
import { getLangCodesNames, type LanguageEntry, localeNameFromCode } from '#/models/language/languageNames';
import { ALLOWED_LOCALES } from '#/models/language/locales';
import { getInterfaceLocale, getPreferedLocale, isUsingFallbackLocale } from '#/models/language/selectors';
import { PORTALS } from '#/models/portals/portals';
import { changeInterfaceLocale } from '#/services/language/actions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { switchLanguage } from '#/services/user/settingsActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { SelectButton } from '#/views/components/select/SelectButton';
import { SettingsBlock, SettingsText } from './settingsRows';

const CONTENT_LANGUAGES = getLangCodesNames(false);
const INTERFACE_LANGUAGES = ALLOWED_LOCALES.map((key) => ({ key, label: localeNameFromCode(key) }));

/** The language of the content. One that the interface doesn't speak brings a second choice, for the interface. */
export function LanguageSetting() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const preferredLocale = useAppSelector(getPreferedLocale);
  const interfaceLocale = useAppSelector(getInterfaceLocale);
  const needsFallback = useAppSelector(isUsingFallbackLocale);
  const title = t('global-user:lang');
  const fallbackText = t('global-user:fallbackLocale', { interfaceLocale });

  return (
    <SettingsBlock
      title={title}
      beside={
        <LanguageChooserButton
          label={title}
          locale={preferredLocale}
          langs={CONTENT_LANGUAGES}
          onConfirm={({ key }) => dispatch(switchLanguage(key))}
        />
      }
    >
      {needsFallback && (
        <>
          <SettingsText>{t('global-user:localeNotAvailableInInterface')}</SettingsText>
          <SettingsText>{fallbackText}</SettingsText>
          <LanguageChooserButton
            label={fallbackText}
            locale={interfaceLocale}
            langs={INTERFACE_LANGUAGES}
            onConfirm={({ key }) => dispatch(changeInterfaceLocale(key)).subscribe({ error: toastFailure })}
          />
        </>
      )}
    </SettingsBlock>
  );
}

type Props = {
  label: string;
  locale: string | null | undefined;
  langs: readonly LanguageEntry[];
  onConfirm: (language: LanguageEntry) => void;
};

function LanguageChooserButton({ label, locale, langs, onConfirm }: Props) {
  const dispatch = useAppDispatch();
  const onClose = () => dispatch(hidePortal(PORTALS.ELEMENT_CHOOSER));
  const onChoose = (language: LanguageEntry) => {
    onConfirm(language);
    onClose();
  };
  return (
    <SelectButton
      label={label}
      text={locale ? localeNameFromCode(locale) : ''}
      onPress={() => dispatch(showPortal(PORTALS.ELEMENT_CHOOSER, { data: langs, onChoose, onClose }))}
    />
  );
}
