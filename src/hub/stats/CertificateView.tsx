import { useEffect, useRef } from 'react';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { writeDocument } from './certificate.ts';

const TITLE = { fa: '📜 گواهی', en: '📜 Certificate' };

/** In pixels: the sheet with some room around it, and the button under it. */
const SHEET = { width: 1050, height: 715 };
const BUTTON_HEIGHT = 64;

/** The certificate in a frame of the page, for hosts that open no other window. */
export function CertificateView({ html, onClose }: { html: string; onClose: () => void }) {
  const { lang } = useI18n();
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const view = frame.current!;
    writeDocument(view.contentWindow!, html);
    const sheet = view.contentDocument!.querySelector('main')!;
    // Shrinks the sheet until it and its button are in sight; in print it has its full size.
    const fit = new ResizeObserver(() => {
      const height = view.clientHeight - BUTTON_HEIGHT;
      sheet.style.zoom = `${Math.min(1, view.clientWidth / SHEET.width, height / SHEET.height)}`;
    });
    fit.observe(view);
    return () => fit.disconnect();
  }, [html]);
  return (
    <Dialog title={TITLE[lang]} onClose={onClose} className="max-w-6xl">
      <iframe
        ref={frame}
        title={TITLE[lang]}
        className="h-[min(75dvh,69vw+0.5rem,51.5rem)] w-full rounded-2xl bg-white"
      />
    </Dialog>
  );
}
