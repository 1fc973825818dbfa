import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Permission, PermissionResult } from '#/platform/system/permissions';
import { showPermissionModal } from '#/services/app-context/actions';
import { checkPermissions } from '#/services/permissions/permissions';
import { useAppDispatch } from '#/store/hooks';

type Gate<Props> = {
  Component: ComponentType<Props>;
  permissions: readonly Permission[];
  /** The user would rather not. */
  onCancel: () => void;
};

/** Call it once, outside any component. The result shows nothing until everything is granted. */
export function PermissionGate<Props extends object>({ Component, permissions, onCancel }: Gate<Props>) {
  return function GatedPart(props: Props) {
    const dispatch = useAppDispatch();
    const [result, setResult] = useState<PermissionResult>();

    useEffect(() => {
      const check = checkPermissions(permissions).subscribe({
        next(permissionsStatus) {
          setResult(permissionsStatus);
          if (permissionsStatus === 'granted') return;
          const onValidate = () => setResult('granted');
          dispatch(showPermissionModal({ permissions, permissionsStatus, onValidate, onCancel }));
        },
        // What cannot be told cannot be asked for either.
        error() {},
      });
      return () => check.unsubscribe();
    }, [dispatch]);

    return result === 'granted' ? <Component {...props} /> : <View />;
  };
}
