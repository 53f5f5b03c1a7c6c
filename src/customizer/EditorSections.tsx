import { useState } from 'react';
import {
  CODE_FONTS,
  EDITOR_THEMES,
  loadCodeFont,
  loadEditorTheme,
  saveCodeFont,
  saveEditorTheme,
} from '../editor/editor-settings.ts';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { ChoiceKeys } from './ChoiceKeys.tsx';
import type { Section } from './section.ts';

const SAMPLE = ['forward(3)', 'right()'];
const FONT_SAMPLE = 'forward(3) · جلو(۳)';
const CODE_FONT = makeText('فونت کد', 'Code font');

/** The code editor's look is kept as soon as it is chosen. */
function EditorContent() {
  const { lang } = useI18n();
  const [theme, setTheme] = useState(loadEditorTheme);
  const [font, setFont] = useState(loadCodeFont);
  return (
    <>
      <ChoiceKeys
        columns="look-two look-wide-three"
        options={EDITOR_THEMES.map((choice) => ({ value: choice.id, name: choice }))}
        chosen={theme}
        onChoose={(id) => {
          setTheme(id);
          saveEditorTheme(id);
        }}
        pictureOf={(id) => {
          const { bg, text, lineNo } = EDITOR_THEMES.find((choice) => choice.id === id)!;
          return (
            <code dir="ltr" style={{ background: bg, color: text }} className="look-code">
              {SAMPLE.map((line, index) => (
                <span key={line}>
                  <span style={{ color: lineNo }}>{index + 1} </span>
                  {line}
                </span>
              ))}
            </code>
          );
        }}
      />
      <h4>🔤 {CODE_FONT[lang]}</h4>
      <ChoiceKeys
        columns="look-two look-wide-three"
        options={CODE_FONTS.map((choice) => ({ value: choice.id, name: choice }))}
        chosen={font}
        onChoose={(id) => {
          setFont(id);
          saveCodeFont(id);
        }}
        pictureOf={(id) => (
          <span
            dir="ltr"
            style={{ fontFamily: CODE_FONTS.find((choice) => choice.id === id)!.css }}
          >
            {FONT_SAMPLE}
          </span>
        )}
      />
    </>
  );
}

export const EDITOR_SECTIONS: readonly Section[] = [
  {
    sign: '⌨️',
    title: makeText('رنگ ویرایشگر کد', 'Code editor theme'),
    show: () => <EditorContent />,
  },
];
