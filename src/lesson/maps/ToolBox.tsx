import { useEffect, useState } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { EditorPanel } from './EditorPanel.tsx';
import { EDITOR_TOOLS, type EditorTool, EXTRA_TILES, type ToolEntry } from './editor-tools.ts';
import { drawToolPictures, type ToolPictures } from './tool-pictures.ts';

const MORE: BilingualText = { fa: 'کاشی‌ها و اشیای بیشتر', en: 'More tiles & objects' };

interface Props {
  tool: EditorTool;
  onPick: (tool: EditorTool) => void;
}

/** Everything the child can put on a map, on two shelves; on a phone they scroll sideways. */
export function ToolBox({ tool, onPick }: Props) {
  const { lang, t } = useI18n();
  const [pictures, setPictures] = useState<ToolPictures | 'none'>();
  useEffect(() => {
    let current = true;
    drawToolPictures().then(
      (drawn) => current && setPictures(drawn),
      () => current && setPictures('none'),
    );
    return () => {
      current = false;
    };
  }, []);

  const shelf = '-m-1 flex gap-2 overflow-x-auto p-1 sm:flex-wrap beside:grid';
  const buttons = (entries: readonly ToolEntry[], look: string) =>
    entries.map((entry) => (
      <button
        key={entry.tool}
        type="button"
        title={entry.label[lang]}
        aria-pressed={entry.tool === tool}
        onClick={() => onPick(entry.tool)}
        className={`flex shrink-0 items-center rounded-2xl bg-cream leading-tight font-semibold transition-transform hover:bg-sun/30 active:scale-95 aria-pressed:bg-sun aria-pressed:ring-3 aria-pressed:ring-ink ${look}`}
      >
        <ToolPicture entry={entry} pictures={pictures} />
        {entry.label[lang]}
      </button>
    ));
  const tall = 'w-18 flex-col justify-center gap-1 px-0.5 py-2 beside:w-auto';

  return (
    <>
      <EditorPanel title={t('editorTool')}>
        <div className={`${shelf} beside:grid-cols-2`}>
          {buttons(
            EDITOR_TOOLS,
            `${tall} beside:flex-row beside:justify-start beside:gap-2 beside:px-2`,
          )}
        </div>
      </EditorPanel>
      <EditorPanel title={MORE[lang]}>
        <div className={`${shelf} beside:grid-cols-3`}>{buttons(EXTRA_TILES, tall)}</div>
      </EditorPanel>
    </>
  );
}

interface ToolPictureProps {
  entry: ToolEntry;
  /** The tools' pictures; undefined while they are being drawn. */
  pictures: ToolPictures | 'none' | undefined;
}

function ToolPicture({ entry: { tool, emoji }, pictures }: ToolPictureProps) {
  const picture = pictures === 'none' ? undefined : pictures?.get(tool);
  const hasSign = pictures === 'none' || tool === 'eraser';
  return (
    <span aria-hidden="true" className="grid size-10 shrink-0 place-content-center text-3xl">
      {picture ? <img src={picture} alt="" className="size-10" /> : hasSign && emoji}
    </span>
  );
}
