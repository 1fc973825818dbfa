import { type Observable, tap } from 'rxjs';
import { getAllowedLocale } from '#/models/language/locales';
import { updateRefreshKey } from '#/services/app-context/actions';
import { CHANGE_LOCALE, CHANGE_PREFERRED_LOCALE } from '#/store/action-types/AppContextActionTypes';
import type { Thunk } from '#/store/types';
import { loadLocale } from './initI18n';

/** Switches the interface to the nearest language that it speaks, once the stream is subscribed to. */
export const changeInterfaceLocale =
  (code: string): Thunk<Observable<null>> =>
  (dispatch) => {
    const locale = getAllowedLocale(code);
    return loadLocale(locale).pipe(
      tap(() => {
        dispatch({ type: CHANGE_LOCALE, locale });
        dispatch(updateRefreshKey());
      }),
    );
  };

/** Stores the wish at once, even for a language that the interface doesn't speak: the content may. */
export const changePreferedLocale =
  (code: string): Thunk<Observable<null>> =>
  (dispatch) => {
    dispatch({ type: CHANGE_PREFERRED_LOCALE, locale: code });
    return dispatch(changeInterfaceLocale(code));
  };
