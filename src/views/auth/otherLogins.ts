// What only some organisations' logins need. It comes with the signed-in code: see `OtherLoginsContext`.
export { ExternalLoginForm } from './legacy-login/company/ExternalLoginForm';
export { Login } from './login/Login';
export { RecoverIdentifierPage } from './recovery/RecoverIdentifierPage';
