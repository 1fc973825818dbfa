/*
 * Holds one flag that starts false and turns true either when the check reports 'granted' or when
 * the permission modal calls onValidate.
 */
import { useEffect, useState } from 'react';
import { canReadCodes } from '#/platform/camera/CodeCamera';
import { showPermissionModal } from '#/services/app-context/actions';
import { checkPermissions } from '#/services/permissions/permissions';
import { useAppDispatch } from '#/store/hooks';

const PERMISSIONS = ['camera', 'microphone'] as const;

/** Whether the camera may be shown. If not, the learner is asked, once. */
export function useCameraPermission() {
  const dispatch = useAppDispatch();
  const [permissionsGranted, setPermissionsGranted] = useState(false);

  useEffect(() => {
    // Where codes cannot be read, the flag stays false and no permission is checked.
    if (!canReadCodes) return;
    const grant = () => setPermissionsGranted(true);
    const check = checkPermissions(PERMISSIONS).subscribe((permissionsStatus) => {
      if (permissionsStatus === 'granted') grant();
      else dispatch(showPermissionModal({ permissions: PERMISSIONS, permissionsStatus, onValidate: grant }));
    });
    // An unmount before the answer also keeps the modal from opening.
    return () => check.unsubscribe();
  }, [dispatch]);

  return permissionsGranted;
}
