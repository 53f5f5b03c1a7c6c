/** The shell uses Electron only through this file, so that its tests can replace it. */
export { app, BrowserWindow, protocol, session, shell } from 'electron';
