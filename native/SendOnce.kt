package com.zelvo.zvhm

import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** The app marks with it what is to be sent only once. It doesn't leave the phone. */
private const val MARK = "x-send-once"

/**
 * When a connection breaks before the answer, the phone's client would send the request again, and the backend might do
 * a second time what it has already done.
 */
object SendOnce : Interceptor {
  fun install() =
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor(this).build()
    }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.header(MARK) == null) return chain.proceed(request)
    val body = request.body?.let { OneShot(it) }
    return chain.proceed(request.newBuilder().removeHeader(MARK).method(request.method, body).build())
  }

  private class OneShot(private val content: RequestBody) : RequestBody() {
    override fun isOneShot() = true

    override fun contentType() = content.contentType()

    override fun contentLength() = content.contentLength()

    override fun writeTo(sink: BufferedSink) = content.writeTo(sink)
  }
}
