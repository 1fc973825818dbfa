import { StyleSheet, View } from 'react-native';
import { elevationStyles } from '#/views/components/theme/elevation';
import { divider, white } from '#/views/components/theme/palette';
import { type SessionScreenProps, usePresenterRoom } from '../useSession';
import { RemoteNavigateVerticalList } from './cards/cardLists';
import { RemoteButtons } from './RemoteButtons';
import { RemoteDrawer } from './RemoteDrawer';
import { RemoteSessionInfos, RemoteSessionTitle } from './sessionBlocks';
import type { RemoteProps } from './useRemoteControls';
import { useRemoteControls } from './useRemoteControls';

type Props = SessionScreenProps<'liveSession' | 'lesson'> & { isLarge: boolean };

/** Keeps the presenter in their room, and gives them the remote control. */
export function PresenterLiveContainer({ liveSession, lesson, design, isLarge }: Props) {
  const socketConnected = usePresenterRoom(liveSession._id);
  const controls = useRemoteControls(liveSession, lesson);
  const Remote = isLarge ? PresenterRemotePanel : RemoteDrawer;
  return <Remote {...{ liveSession, lesson, design, socketConnected }} {...controls} />;
}

function PresenterRemotePanel(props: RemoteProps) {
  const { liveSession, lesson, design } = props;
  return (
    <View style={styles.column}>
      <View style={styles.card}>
        <View style={styles.head}>
          <RemoteSessionTitle {...props} />
          <RemoteSessionInfos {...props} />
        </View>
        <RemoteNavigateVerticalList session={liveSession} {...{ lesson, design }} />
        <RemoteButtons {...props} containerStyle={styles.buttons} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, flexBasis: 0, minWidth: 400, alignItems: 'center' },
  card: { flex: 1, width: 320, margin: 40, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl6 },
  head: { gap: 12, padding: 16, borderBottomWidth: 1, borderColor: divider },
  buttons: { padding: 16, borderTopWidth: 1, borderColor: divider },
});
