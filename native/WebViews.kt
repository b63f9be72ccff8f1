import android.app.DownloadManager
import android.graphics.Bitmap
import android.webkit.PermissionRequest
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewModule
import com.reactnativecommunity.webview.RNCWebViewModuleImpl
import com.reactnativecommunity.webview.RNCWebViewPackage
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Web views whose pages can't use the app's permissions. */
class WebViews : RNCWebViewPackage() {
  override fun createViewManagers(context: ReactApplicationContext): List<ViewManager<*, *>> =
    listOf(Manager())

  override fun getModule(name: String, context: ReactApplicationContext): NativeModule? =
    if (name == RNCWebViewModuleImpl.NAME) Downloads(context) else null

  private class Manager : RNCWebViewManager() {
    override fun onAfterUpdateTransaction(view: RNCWebViewWrapper) {
      // Some props reset the web view's client to the package's own.
      if (view.webView.webChromeClient !is Client) view.webView.webChromeClient = Client(view.webView)
      // The page loads only in this call.
      super.onAfterUpdateTransaction(view)
    }
  }

  private class Client(view: RNCWebView) : RNCWebChromeClient(view) {
    override fun onPermissionRequest(request: PermissionRequest) = request.deny()

    // Videos without a poster crash some versions of the system's web view.
    override fun getDefaultVideoPoster(): Bitmap = Bitmap.createBitmap(1, 1, Bitmap.Config.ARGB_8888)
  }

  private class Downloads(context: ReactApplicationContext) : RNCWebViewModule(context) {
    override fun setDownloadRequest(request: DownloadManager.Request) =
      super.setDownloadRequest(request.setDescription("正在下载"))
  }
}
