import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getHumanFileSize } from '#/models/offline/fileLists';
import { getMaxAllowedCacheSize } from '#/models/offline/selectors';
import { updateAllowedMaxFileSize } from '#/services/offline/eviction';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ValueSlider } from '#/views/components/gestures/ValueSlider';
import { useDesign } from '#/views/components/theme/useDesign';
import { SettingsBlock, SettingsText } from './settingsRows';

const MAX_MEGABYTES = 2000;

/** The limit is stored, and files are evicted, only once the slider is let go. */
export function OfflineCacheSizeSlider() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const [megabytes, setMegabytes] = useState(useAppSelector(getMaxAllowedCacheSize));
  const size = getHumanFileSize(megabytes * 1_000_000);
  const label = t('global-user:accessibilityLabel.settings.diskSpaceTitle');

  return (
    <SettingsBlock title={t('global-user:parameters.offlineFileSize')} beside={<SettingsText>{size}</SettingsText>}>
      <ValueSlider
        label={label}
        hint={label}
        valueText={size}
        mainColor={mainColor}
        min={0}
        max={MAX_MEGABYTES}
        step={1}
        keyStep={100}
        value={megabytes}
        onValueChange={setMegabytes}
        onChangeFinish={(limit) => dispatch(updateAllowedMaxFileSize(limit))}
        containerStyle={styles.slider}
      />
    </SettingsBlock>
  );
}

const styles = StyleSheet.create({ slider: { width: 250, alignSelf: 'center' } });
