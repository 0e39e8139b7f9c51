/**
 * Asks for height, weight and taste, names a size and hands it to the app: "M," for a size, ",1010010" for another
 * product, "NONE," for no advice.
 */
export const sizeAdvicePage = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Find my size</title>
<style>
  * { box-sizing: border-box; }
  body { margin: 0; padding: 28px 24px; font: 16px/1.45 system-ui, sans-serif; color: #1c1c1e; }
  h1 { margin: 0 0 4px; font-size: 24px; }
  p { margin: 0 0 24px; color: #5b5b60; }
  label, legend { display: block; margin-bottom: 8px; font-weight: 600; }
  output { float: right; font-weight: 400; }
  input[type=range] { width: 100%; margin: 0 0 26px; accent-color: #1c1c1e; }
  fieldset { display: flex; gap: 8px; margin: 0 0 28px; padding: 0; border: 0; }
  fieldset label { flex: 1; margin: 0; font-weight: 400; text-align: center; }
  fieldset input { position: absolute; opacity: 0; }
  fieldset span { display: block; padding: 12px 4px; border: 1px solid #c9c9ce; border-radius: 8px; }
  fieldset input:checked + span { border-color: #1c1c1e; background: #1c1c1e; color: #fff; }
  fieldset input:focus-visible + span { outline: 2px solid #3478f6; outline-offset: 2px; }
  button { width: 100%; min-height: 48px; margin-bottom: 12px; border: 1px solid #1c1c1e; border-radius: 8px;
    background: #1c1c1e; color: #fff; font: inherit; font-weight: 600; }
  button.plain { background: #fff; color: #1c1c1e; }
  .size { margin: 24px 0 8px; font-size: 64px; font-weight: 700; text-align: center; }
  .note { text-align: center; }
  [hidden] { display: none; }
</style>
<form id="questions">
  <h1>Find my size</h1>
  <p>Three answers, and we tell you which size fits.</p>
  <label for="height">Height <output id="heightText"></output></label>
  <input type="range" id="height" min="90" max="205" value="172">
  <label for="weight">Weight <output id="weightText"></output></label>
  <input type="range" id="weight" min="12" max="140" value="68">
  <legend id="how">How do you like it?</legend>
  <fieldset aria-labelledby="how">
    <label><input type="radio" name="fit" value="-1"><span>Snug</span></label>
    <label><input type="radio" name="fit" value="0" checked><span>Regular</span></label>
    <label><input type="radio" name="fit" value="1"><span>Relaxed</span></label>
  </fieldset>
  <button>Show my size</button>
</form>
<section id="advice" hidden>
  <h1>Your size</h1>
  <div class="size" id="size"></div>
  <p class="note" id="note"></p>
  <button id="take"></button>
  <button id="other" hidden>See one like it in my size</button>
  <button id="again" class="plain">Change my answers</button>
</section>
<script>
  const $ = (id) => document.getElementById(id);
  // Within the app the page lies in a web view; in a browser, in a frame.
  const tell = (text) =>
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, "*");
  const show = () => {
    $("heightText").textContent = $("height").value + " cm";
    $("weightText").textContent = $("weight").value + " kg";
  };
  $("questions").oninput = show;
  show();
  $("questions").onsubmit = async (event) => {
    event.preventDefault();
    const query = new URLSearchParams(location.search);
    query.set("height", $("height").value);
    query.set("weight", $("weight").value);
    query.set("fit", document.querySelector("[name=fit]:checked").value);
    const { size, inStock, other } = await (await fetch("/sizes/size/measure?" + query)).json();
    $("size").textContent = size === "NONE" ? "–" : size;
    $("note").textContent =
      size === "NONE" ? "We can't tell for this product." : inStock ? "" : "It is sold out just now.";
    $("take").textContent = size === "NONE" ? "Close" : "Use this size";
    $("take").onclick = () => tell(size + ",");
    $("other").hidden = !other;
    $("other").onclick = () => tell("," + other);
    $("questions").hidden = true;
    $("advice").hidden = false;
  };
  $("again").onclick = () => {
    $("questions").hidden = false;
    $("advice").hidden = true;
  };
</script>
</html>
`;
