/** The picture of a scene, darker at the bottom, behind the words. */
export const SceneBackdrop = ({ src }: { src: string }) => (
  <div aria-hidden="true" className="backdrop">
    <img src={src} alt="" />
  </div>
);
