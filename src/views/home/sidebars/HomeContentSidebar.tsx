/*
 * Stacks the profile card and a card with two action buttons, one leading to the objective page
 * and one to the memorize page. The design passed in colours both cards, and each button
 * dispatches a navigation action when pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { goToMemorize, goToObjective } from '#/navigation/actions/practice';
import { useAppDispatch } from '#/store/hooks';
import { MemorizeIcon, SprintIcon } from '../practiceIcons';
import { SidebarActionButton } from './SidebarActionButton';
import { SidebarProfileCard } from './SidebarProfileCard';
import { sidebarStyles } from './sidebarStyles';

export function HomeContentSidebar({ design }: { design: Design }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // A fragment leaves the placing of the two cards to the parent. `sidebarStyles.card` gives them
  // the same frame, and `styles.actions` adds just the centring and the gap between the buttons.
  return (
    <>
      <SidebarProfileCard design={design} style={sidebarStyles.card} />
      <View style={[sidebarStyles.card, styles.actions]}>
        <SidebarActionButton
          title={t('global-user:challenge.title')}
          subtitle={t('global-user:challenge.subtitle')}
          Icon={SprintIcon}
          iconAndBarColor={design.mainColor}
          onPress={() => dispatch(goToObjective())}
        />
        <SidebarActionButton
          title={t('global-user:memorize.title')}
          subtitle={t('global-user:memorize.subtitle')}
          Icon={MemorizeIcon}
          iconAndBarColor={design.mainColor}
          onPress={() => dispatch(goToMemorize())}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ actions: { alignItems: 'center', gap: 12 } });
