import { View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesignById, getDesignName } from '#/models/design/selectors';
import { getConnectedAsField } from '#/models/user/selectors';
import { clearSelectedParentConfig } from '#/services/auth/sessionActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { SelectButton } from '#/views/components/select/SelectButton';
import { SettingsBlock, SettingsText } from './settingsRows';

/** An anonymous account has nothing to name. */
export function LoggedAsInfo() {
  const t = useTranslation();
  const identifier = useAppSelector((state) => getConnectedAsField(state.userProfile));
  if (!identifier) return null;
  return (
    <SettingsBlock>
      <View>
        <SettingsText>{t('global-user:parameters.loggedAs')}</SettingsText>
        <SettingsText isBold>{identifier}</SettingsText>
      </View>
    </SettingsBlock>
  );
}

/** For a user of several organisations: forgetting the choice brings up their picker. */
export function ThemeChooser() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const designs = Object.values(useAppSelector((state) => state.memberDesign.allDesigns));
  const selectedId = useAppSelector((state) => state.appContext.selectedDesign);
  if (designs.length < 2) return null;

  const title = t('global-user:parameters.changeTheme');
  const name = getDesignName(getDesignById(designs, selectedId ?? undefined));
  return (
    <SettingsBlock
      title={title}
      beside={<SelectButton label={title} text={name} onPress={() => dispatch(clearSelectedParentConfig())} />}
    />
  );
}
