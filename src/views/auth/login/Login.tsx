import type { LoginConfig } from '#/models/launch/appCreationParams';
import { Placeholder } from '#/views/components/Placeholder';

/** The login of organisations with the option "new-login-app". */
export function Login(_props: { customLoginConfig?: LoginConfig }) {
  return <Placeholder feature="Login" />;
}
