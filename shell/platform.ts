/** Everything the shell asks of Electron goes through here, so that its tests can stand in for it. */
export { app, BrowserWindow, protocol, session, shell } from 'electron';
