import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Observable, Subject } from 'rxjs';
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

/** Every toast, as it is raised. One that is raised while no container listens is lost. */
export const raisedToasts: Observable<Toast> = channel;

export function toast(options: ToastOptions) {
  channel.next({
    ...options,
    position: options.position || 'bottom',
    duration: options.duration || 3000,
    alignement: options.alignement || 'center',
    size: options.size || 'small',
  });
}

export function defaultErrorToast(options?: ToastOptions) {
  toast({ type: TOAST_TYPE.ERROR, ...options, text: options?.text ?? translate('global-user:toast.error') });
}

export function defaultSuccessToast(options?: ToastOptions) {
  toast({ type: TOAST_TYPE.SUCCESS, ...options, text: options?.text ?? translate('global-user:toast.success') });
}
