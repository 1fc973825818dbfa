import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getHumanFileSize } from '#/models/offline/fileLists';
import { getMaxAllowedCacheSize } from '#/models/offline/selectors';
import { updateAllowedMaxFileSize } from '#/services/offline/eviction';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { SettingsBlock, SettingsText } from './settingsRows';

const MAX_MEGABYTES = 2000;

/** The limit is stored, and files are evicted, only once the slider is let go. */
export function OfflineCacheSizeSlider() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const limit = useAppSelector(getMaxAllowedCacheSize);
  const [megabytes, setMegabytes] = useState(limit);
  const label = t('global-user:accessibilityLabel.settings.diskSpaceTitle');

  return (
    <SettingsBlock
      title={t('global-user:parameters.offlineFileSize')}
      beside={<SettingsText>{getHumanFileSize(megabytes * 1_000_000)}</SettingsText>}
    >
      <Slider
        accessibilityLabel={label}
        accessibilityHint={label}
        minimumValue={0}
        maximumValue={MAX_MEGABYTES}
        step={1}
        value={limit}
        minimumTrackTintColor={mainColor}
        thumbTintColor={mainColor}
        onValueChange={setMegabytes}
        onSlidingComplete={(size) => dispatch(updateAllowedMaxFileSize(size))}
        style={styles.slider}
      />
    </SettingsBlock>
  );
}

const styles = StyleSheet.create({ slider: { width: 250, height: 40, alignSelf: 'center' } });
