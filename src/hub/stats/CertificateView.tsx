import { useEffect, useRef } from 'react';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { writeDocument } from './certificate.ts';

const TITLE = { fa: '📜 گواهی', en: '📜 Certificate' };

/** In pixels, with some room beside it. */
const SHEET_WIDTH = 1060;

/** The certificate in a frame of the page, for hosts that open no other window. */
export function CertificateView({ html, onClose }: { html: string; onClose: () => void }) {
  const { lang } = useI18n();
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const { contentWindow, clientWidth } = frame.current!;
    writeDocument(contentWindow!, html);
    // The whole sheet is in sight; printed, it has its own size.
    contentWindow!.document.body.style.zoom = `${Math.min(1, clientWidth / SHEET_WIDTH)}`;
  }, [html]);
  return (
    <Dialog title={TITLE[lang]} onClose={onClose} className="max-w-6xl">
      <iframe ref={frame} title={TITLE[lang]} className="h-[75dvh] w-full rounded-2xl bg-white" />
    </Dialog>
  );
}
