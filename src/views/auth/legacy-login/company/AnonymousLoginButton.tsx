import { useState } from 'react';
import { getDesign } from '#/models/design/selectors';
import { createUser } from '#/services/auth/accountActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { openSession } from '../flow/openSession';
import { ChoiceButton, type SelfSigningButtonProps } from './ChoiceButton';

/** Creates an account without a login or a password. After a failure the button is simply back. */
export function AnonymousLoginButton({ goToNextPage, ...look }: Omit<SelfSigningButtonProps, 'onPress'>) {
  const dispatch = useAppDispatch();
  const design = useAppSelector(getDesign);
  const [loading, setLoading] = useState(false);

  const createAccount = () => {
    setLoading(true);
    dispatch(openSession(createUser(null, null))).subscribe({ complete: goToNextPage, error: () => setLoading(false) });
  };

  return loading ? (
    <GridSpinner size={80} color={design.mainColor} />
  ) : (
    <ChoiceButton {...look} onPress={createAccount} />
  );
}
