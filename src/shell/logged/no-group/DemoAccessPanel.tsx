/*
 * Offers a button that puts the learner in a demo group. A press marks the button as loading and
 * runs one chain: join the group, refresh everything, then go to the default home route. A failure
 * at either request skips the steps after it, and the chain then completes just as it does on
 * success, which is what ends the loading state.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { catchError, concat, defer, EMPTY, type Observable, tap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { goToDefaultHomeRoute } from '#/navigation/actions/drawer';
import { showAlert } from '#/platform/system/showAlert';
import { refreshAll } from '#/services/full-load/fetchAll';
import { addUserToDemoGroup } from '#/services/groups/actions';
import { isRequestError } from '#/services/request/send';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { DemoIllustration } from './DemoIllustration';

export function DemoAccessPanel({ design, style }: { design: Design; style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isJoining, setIsJoining] = useState(false);
  const { mainColor, mainColorText } = design;

  const join = () => {
    setIsJoining(true);
    // Listening to complete is enough, because addToDemo turns an error into a completion. Its
    // second step is wrapped in defer so that the refresh is dispatched only once the join has
    // completed; dispatched earlier, it could fetch the groups as they were before.
    dispatch(addToDemo()).subscribe({ complete: () => setIsJoining(false) });
  };

  return (
    <View style={[styles.panel, { backgroundColor: mainColor }, style]}>
      <DemoIllustration color={mainColorText} accent={mainColor} />
      <Text style={[styles.title, { color: mainColorText }]}>{t('global-user:noGroupAccess.getDemoAccess')}</Text>
      <RoundedButton
        text={t('global-user:noGroupAccess.getDemoAccessBtn')}
        look="inverse"
        isLoading={isJoining}
        size="medium"
        btnStyle={styles.button}
        onPress={join}
      />
    </View>
  );
}

/** The refreshed groups hold the demo group, upon which the drawer takes this screen's place. */
const addToDemo = (): Thunk<Observable<unknown>> => (dispatch) =>
  concat(
    dispatch(addUserToDemoGroup()),
    defer(() => dispatch(refreshAll())),
  ).pipe(
    tap({ complete: () => dispatch(goToDefaultHomeRoute()) }),
    catchError((error) => {
      // A 404 from the join or from the refresh raises the alert. With other errors the learner
      // sees only that the button stops loading.
      if (isRequestError(error) && error.status === 404) showAlert("We didn't find any available demo groups");
      else console.warn(error);
      // EMPTY completes without a value, so the loading flag is cleared and the button can be used
      // again.
      return EMPTY;
    }),
  );

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20, paddingTop: 80, paddingHorizontal: 24 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  button: { minWidth: 200, paddingHorizontal: 28 },
});
