import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { RECOVERY_COUNTRIES, toIdentifier, writeRecoveryMessage } from '#/models/auth/identifierRecovery';
import { ownWindow } from '#/platform/browser/ownWindow';
import { retrieveUserLoginFromExtData } from '#/services/auth/recoveryActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { LabeledTextInput } from '#/views/components/form/LabeledTextInput';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { SelectButton } from '#/views/components/select/SelectButton';
import { Text } from '#/views/components/text/Text';
import { veil70, white } from '#/views/components/theme/palette';
import { StepError } from '../legacy-login/steps/stepErrors';
import { BirthdateField } from '../steps/BirthdateField';
import { StepButton, StepColumn } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';

const GROUND = '#243881';

type Country = (typeof RECOVERY_COUNTRIES)[number];

/** Finds an identifier from four personal data, and hands it to the page that has opened this one. */
export function RecoverIdentifierPage() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const { isLoading, run, abandon } = useSingleRequest();
  const [country, setCountry] = useState<Country>();
  const [names, setNames] = useState({ firstName: '', lastName: '' });
  const [birthdate, setBirthdate] = useState<Date>();
  const [isNotFound, setIsNotFound] = useState(false);

  const search =
    country && birthdate && names.firstName && names.lastName
      ? { ...names, birthdate, countryCode: country.shortCode }
      : undefined;

  const changing =
    <Value,>(change: (value: Value) => void) =>
    (value: Value) => {
      abandon();
      change(value);
    };
  const submit = () => {
    if (!search) return;
    setIsNotFound(false);
    run(() => dispatch(retrieveUserLoginFromExtData(search)), {
      onAnswer({ body }) {
        const login = toIdentifier(body?.login);
        if (login) postLoginToHost(login);
        else setIsNotFound(true);
      },
      onFailure: toastFailure,
    });
  };

  return (
    <View style={styles.page}>
      <StepColumn style={isLarge && styles.largeColumn}>
        <CountrySelect country={country} onChoose={changing(setCountry)} />
        {(['firstName', 'lastName'] as const).map((name) => (
          <LabeledTextInput
            key={name}
            label={t(`global-user:recovery.${name}.label`)}
            placeholder={t(`global-user:recovery.${name}.placeholder`)}
            value={names[name]}
            mainColor={white}
            placeholderTextColor={veil70}
            labelStyle={styles.ink}
            customClientStyle={styles.focused}
            style={styles.ink}
            onChange={changing((text: string) => setNames({ ...names, [name]: text }))}
          />
        ))}
        <BirthdateField
          label={t('global-user:recovery.birthdate.label')}
          placeholder={t('global-user:recovery.birthdate.placeholder')}
          date={birthdate}
          color={GROUND}
          ink={white}
          onPick={changing(setBirthdate)}
        />
        <StepButton
          text={t('global-user:login.recoverMyId')}
          bgColor={white}
          textColor={GROUND}
          disabled={!search}
          isLoading={isLoading}
          onPress={submit}
        />
        <View style={styles.outcome}>{isNotFound && <StepError>{t('global-user:recovery.notFound')}</StepError>}</View>
      </StepColumn>
    </View>
  );
}

function CountrySelect({ country, onChoose }: { country?: Country; onChoose: (country: Country) => void }) {
  const label = useTranslation()('global-user:recovery.countryCode.placeholder');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <SelectButton label={label} text={country?.label ?? label} onPress={() => setIsOpen(true)} />
      {isOpen && (
        <ModalWindow label={label} onBack={close}>
          <SimpleModal label={label} onClose={close} containerStyle={styles.list}>
            <ScrollView>
              {RECOVERY_COUNTRIES.map((entry) => (
                <Touchable
                  key={entry.shortCode}
                  style={styles.country}
                  onPress={() => {
                    onChoose(entry);
                    close();
                  }}
                >
                  <Text>{entry.label}</Text>
                </Touchable>
              ))}
            </ScrollView>
          </SimpleModal>
        </ModalWindow>
      )}
    </>
  );
}

function postLoginToHost(login: string) {
  try {
    ownWindow?.postToHosts(writeRecoveryMessage(login));
  } catch (error) {
    console.warn(error);
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GROUND },
  largeColumn: { maxWidth: 800 },
  ink: { color: white, borderColor: white },
  focused: { borderWidth: 2 },
  outcome: { height: 50 },
  list: { maxHeight: 425, paddingVertical: 0 },
  country: { height: 50, justifyContent: 'center' },
});
