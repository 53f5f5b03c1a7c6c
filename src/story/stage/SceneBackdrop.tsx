/** The picture of a scene, darker below, where the words stand. */
export const SceneBackdrop = ({ src }: { src: string }) => (
  <div aria-hidden="true" className="backdrop">
    <img src={src} alt="" />
  </div>
);
