import { type Observable, tap } from 'rxjs';
import { updateRefreshKey } from '#/core/app-context/actions';
import type { Thunk } from '#/core/store/types';
import { CHANGE_LOCALE, CHANGE_PREFERRED_LOCALE } from '#/services/action-types/AppContextActionTypes';
import { loadLocale } from './initI18n';
import { getAllowedLocale } from './locales';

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
