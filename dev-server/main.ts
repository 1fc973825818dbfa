/*
 * Starts the development server with settings from the environment and prints its address and the
 * demo sign-in. SMS codes and mailed links go to the console too, where a developer can pick them
 * up.
 */
import { DEMO_ACCOUNT, OPPONENT_EMAIL } from './seed/organisation';
import { startDevServer } from './startDevServer';

const { PORT = '8080', WEB_ROOT, APP_ADDRESS, LESSON_COUNT } = process.env;

startDevServer({
  port: Number(PORT),
  webRoot: WEB_ROOT,
  lessonCount: LESSON_COUNT ? Number(LESSON_COUNT) : undefined,
  withHalden: true,
  onSms: ({ to, code }) => console.log(`SMS to ${to}: ${code}`),
  onMail: ({ to, subject, link }) => console.log(`Mail to ${to}, "${subject}": ${link}`),
}).then(
  ({ url }) => {
    console.log(`Address: ${APP_ADDRESS ?? url}`);
    console.log(`E-mail: ${DEMO_ACCOUNT.email}`);
    console.log(`Password: ${DEMO_ACCOUNT.password}`);
    console.log(`An opponent for battles, with the same password: ${OPPONENT_EMAIL}`);
  },
  (error) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken: choose another with PORT.` : error);
    // Setting the code, instead of calling process.exit, lets pending output be written first.
    process.exitCode = 1;
  },
);
