import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { concat, defer, type Observable, Subject } from 'rxjs';
import { translate } from '#/i18n/translate';

export const TOAST_TYPE = {
  STALE: 'stale',
  INFO: 'info',
  ERROR: 'error',
  WARNING: 'warning',
  SUCCESS: 'success',
  CUSTOM: 'custom',
} as const;

export type ToastType = (typeof TOAST_TYPE)[keyof typeof TOAST_TYPE];

export type ToastOptions = {
  readonly type?: ToastType;
  /** At most two lines of it show. */
  readonly text?: string;
  readonly position?: 'bottom' | 'top';
  /** How long it stays, in ms. */
  readonly duration?: number;
  readonly alignement?: 'center' | 'left' | 'right';
  readonly size?: 'small' | 'big';
  /** Drawn instead of the text. */
  readonly CustomInnerRendrer?: ComponentType<{ onClose?: () => void; text?: string }>;
  readonly style?: StyleProp<ViewStyle>;
};

export type Toast = ToastOptions & Required<Pick<ToastOptions, 'position' | 'duration' | 'alignement' | 'size'>>;

const channel = new Subject<Toast>();
let waiting: readonly Toast[] = [];

/** Every toast, as it is raised. Those that were raised while nobody listened, as during the boot, come first. */
export const raisedToasts: Observable<Toast> = defer(() => {
  const early = waiting;
  waiting = [];
  return concat(early, channel);
});

export function toast(options: ToastOptions) {
  const raised: Toast = {
    ...options,
    position: options.position || 'bottom',
    duration: options.duration || 3000,
    alignement: options.alignement || 'center',
    size: options.size || 'small',
  };
  if (channel.observed) channel.next(raised);
  else waiting = [...waiting, raised];
}

export function defaultErrorToast(options?: ToastOptions) {
  toast({ type: TOAST_TYPE.ERROR, ...options, text: options?.text ?? translate('global-user:toast.error') });
}

export function defaultSuccessToast(options?: ToastOptions) {
  toast({ type: TOAST_TYPE.SUCCESS, ...options, text: options?.text ?? translate('global-user:toast.success') });
}
