import { delay, type Observable } from 'rxjs';

/** The notifier of a poll or a retry: each end of the source is followed, `ms` later, by a new subscription. */
export const repeatObs = <T>(notifications: Observable<T>, ms: number) => notifications.pipe(delay(ms));
