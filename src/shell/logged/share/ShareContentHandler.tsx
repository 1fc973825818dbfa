import { useEffect } from 'react';
import { shareMenu } from '#/platform/share/shareMenu';
import { useAppDispatch } from '#/store/hooks';
import { handleShare } from './handleShare';

/** Takes the links that other apps share. It is mounted once the learner's groups, which give the right, are known. */
export function ShareContentHandler() {
  const dispatch = useAppDispatch();
  useEffect(() => shareMenu?.onShare((item) => dispatch(handleShare(item))), [dispatch]);
  return null;
}
